using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>How the hero wakes up on the very first floor.</summary>
public sealed class DungeonOpeningEvent(Player player, CancellationToken ct)
{
    private const int FindingDramaId = 20;
    private const int WakingDramaId = 21;

    /// <summary>A nameless figure for a scene. It borrows the first monster's row of the tables.</summary>
    public static CharacterBase CreateNpc(int imageId, MainSystem sys) =>
        NpcFactory.Create(imageId, "", Loc.Zero, sys.Masters.Enemys.First(), sys.DungeonSettingMaster);

    public static CharacterBase CreatePinkFairy(MainSystem sys) => CreateNpc(imageId: 0, sys);

    public static CharacterBase CreateBlueFairy(MainSystem sys) => CreateNpc(imageId: 1, sys);

    public static CharacterBase CreateQueen(MainSystem sys) => CreateNpc(imageId: 2, sys);

    public static CharacterBase CreateWitch(MainSystem sys) => CreateNpc(imageId: 3, sys);

    public async Task RunEventAsync(MainSystem sys)
    {
        try
        {
            await sys.OpeningAsync(token => RunEventIterator(sys, token), ct);
        }
        catch (OperationCanceledException)
        {
            player.PlayWalk(Dir.N);
            throw;
        }
    }

    private static Task Wait(float seconds, CancellationToken ct) => PvCommon.TaskHelper.Delay(TimeSpan.FromSeconds(seconds), ct);

    private static IEnumerator MoveBy(CharacterBase target, Loc delta, CancellationToken ct) =>
        CAction.MoveCharacterWithSyncCamera(target, target.Loc, target.Loc + delta, ct);

    private IEnumerator RunEventIterator(MainSystem sys, CancellationToken ct)
    {
        using var fairy = CreateBlueFairy(sys);
        yield return Wait(2, ct);
        fairy.UpdateLoc(player.Loc + new Loc(-5, 0));
        yield return MoveBy(fairy, new Loc(4, 0), ct);
        yield return Wait(1, ct);
        yield return sys.PlayOpeningDrama(FindingDramaId, ct);
        yield return Wait(1, ct);
        sys.Play(SoundEffects.PlayerEating);
        yield return player.ActionEat(Dir.S);
        yield return Wait(1, ct);
        player.PlayWalk(Dir.N);
        yield return sys.PlayOpeningDrama(WakingDramaId, ct);

        // The fairy passes behind the hero.
        fairy.SetPositionZ(player.PositionZ + 0.1f);
        yield return Wait(0.3f, ct);
        yield return MoveBy(fairy, new Loc(1, 0), ct);
        yield return Wait(1, ct);
    }
}
