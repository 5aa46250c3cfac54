using GeneratedCommon.Common;
using GeneratedCommon.Data;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale;

/// <summary>A finished run in a list.</summary>
/// <param name="rank">Its place, 0 where places don't count.</param>
/// <param name="result">The run.</param>
/// <param name="isNew">Whether the player comes from it.</param>
public sealed partial class AdventureResultSelectionContentModel(int rank, AdventureResult result, bool isNew) : DisposeOnDetachingBindableBase
{
    private static readonly TimeSpan Longest = TimeSpan.FromDays(99);

    public AdventureResult AdventureResult => result;

    public int Rank => rank;

    public bool IsNew => isNew;

    public int CharacterImageId => result.CharacterMaster!.ImageId;

    public bool IsTimeAttack => result.DungeonMaster!.DungeonType == DungeonType.TimeAttack;

    public bool IsGameClear => result.ResultType == DungeonResultType.GameClear;

    public TimeSpan Time => TimeSpan.FromSeconds(result.ElapsedSeconds);

    public int Score => result.Score;

    /// <summary>How long ago it was.</summary>
    public string ElapsedTime
    {
        get
        {
            var elapsed = DateTimeOffset.Now - result.Date;
            return (elapsed < TimeSpan.Zero ? TimeSpan.Zero : elapsed > Longest ? Longest : elapsed).FormatPast();
        }
    }

    /// <summary>Where it ended and how, without a line break. In Japanese and Chinese, the two lines are one sentence.</summary>
    public string ResultContent => result.ResultContent.ReplaceLineEndings(char.IsAscii(result.ResultContent.LastOrDefault()) ? " · " : "");

    [BindableProperty] public partial bool IsProtected { get; private set; }

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        result.ProtectedChanged.Subscribe(_ => IsProtected = result.IsProtected).AddTo(Disposables);
    }
}
