using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The story's beginning, which is a run of its own.</summary>
public sealed class ActPlayerOpening : ActPlayerBase
{
    private const int DramaId = 10;

    private readonly CancellationToken _ct;

    public ActPlayerOpening(Player player, CancellationToken ct)
        : base(player)
    {
        _ct = ct;

        // It goes with the floor, right after the scene.
        BlackMask.Create();
    }

    public static ActUpdateResultType ResultType => ActUpdateResultType.OpeningFinished;

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        yield return sys.OpeningAsync(ct => RunIterator(sys, ct), _ct);
    }

    private static IEnumerator RunIterator(MainSystem sys, CancellationToken ct)
    {
        sys.Play(Musics.BgmTitle);
        yield return sys.PlayOpeningDrama(DramaId, ct);
    }
}
