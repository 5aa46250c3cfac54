/*
 * Plays an expedition's return as a scene, with the player or a temporary NPC as the walker. Run
 * hides the player, picks the walker and yields Play, and its finally clause disposes the treasure
 * box and the NPC. Play brings the walker in, leads it to the box, shows the result and walks it
 * away to a warp. During the walks the player's position leads, because the camera is synced from
 * it, and the walker copies it.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Shows what somebody has brought back from an expedition: the way to a treasure, and the treasure.</summary>
public sealed class ActPlayerExpedition(Player player, ExpeditionCharacter character, Item item, int? dramaId)
    : ActPlayerBase(player)
{
    private const float WalkingSpeed = 290;

    private static readonly Loc TreasureLoc = new(9, 10);

    // The way to the treasure, and the way on from there.
    private static readonly Loc WayToTreasure = new(-10, 0);
    /// <summary>
    /// Each step starts where the one before ended, so their order shapes the path. Counted from
    /// the stop at the treasure, the walker passes (0, 1), (-2, 1), (-2, 0) and (-3, 0).
    /// </summary>
    private static readonly Loc[] WayOut = [new(0, 1), new(-2, 0), new(0, -1), new(-1, 0)];

    /// <summary>
    /// Made together with the act, so it exists before Run begins.
    /// </summary>
    private readonly SSTreasureBox _treasureBox = SSTreasureBox.Create(0, TreasureLoc.ToPosition());

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        // The player is hidden even when walking in person; Play then makes the walker visible.
        Player.Visible = false;
        yield return new WaitForSeconds(0.3f);
        var target = GetCharacter(sys);
        try
        {
            yield return Play(target, sys);
        }
        finally
        {
            _treasureBox.Dispose();
            // Only an NPC was made for this scene; the player must outlive it.
            if (target != Player)
            {
                target.Dispose();
            }
        }
    }

    private IEnumerator Play(CharacterBase target, MainSystem sys)
    {
        target.Position = Player.Position;
        target.Visible = true;
        sys.Play(SoundEffects.SystemFloorTransition);
        yield return Appearance(target, target.Position);
        yield return new WaitForSeconds(0.5f);
        var loc = Player.Loc + WayToTreasure;
        yield return Move(target, Player.Loc, loc);
        yield return new WaitForSeconds(0.5f);
        yield return OpenTreasureBox(target, sys);

        // The drama is optional, and having one also marks the result as special in the dialog.
        if (dramaId is { } id)
        {
            yield return sys.PlayDungeonDrama(DramaCategory.Expedition, id, sys.NavigationToken);
        }

        yield return sys.ShowExpeditionResultDialogIterator(item, isSpecial: dramaId is not null);
        yield return new WaitForSeconds(0.3f);
        foreach (var way in WayOut)
        {
            yield return Move(target, loc, loc + way);
            loc += way;
        }

        sys.Play(SoundEffects.EffectWarp);
        yield return CAction.Warp(target);
        sys.Play(SoundEffects.ExpeditionFinish);
        yield return new WaitForSeconds(1);
    }

    /// <summary>
    /// The player's type is dealt with first; any other type's number less one goes to the factory,
    /// so 1 becomes 0.
    /// </summary>
    private CharacterBase GetCharacter(MainSystem sys) => character.CharacterType == ExpeditionCharacterType.Player
        ? Player
        : NpcFactory.Create(
            (int)character.CharacterType - 1, "", Loc.Zero, sys.Masters.Enemys.First(), sys.DungeonSettingMaster);

    private IEnumerator OpenTreasureBox(CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectOpenTreasureBox);
        // The opening isn't yielded, so the wait after it is what gives it time to show.
        _treasureBox.OneShotOpen();
        yield return new WaitForSeconds(1.2f);
        if (target == Player)
        {
            target.PlayJoy0();
        }
        else
        {
            target.PlayWalk(Dir.S);
        }

        sys.Play(SoundEffects.ExpeditionResultNormal);
        sys.ClearFieldItems();
        yield return new WaitForSeconds(1);
    }

    /// <summary>Comes into view from the side.</summary>
    private static IEnumerator Appearance(CharacterBase target, Vector3 position)
    {
        target.PlayWalk(Dir.W);
        var half = Config.ActualMapChipSize / 2;
        // Starts half a cell off on both axes and slides in while it fades in.
        var start = position + new Vector3(half, half, 0);
        var duration = Utils.Distance2D(start, position) / WalkingSpeed;
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Time.DeltaTime;
            target.Position = Utils.Lerp(start, position, elapsed / duration, position.Z);
            // The last frame can overshoot, so alpha is capped: 0.25 seconds of 0.2 would give
            // 1.25.
            target.SetAlpha(Math.Min(1, elapsed / duration));
            yield return null;
        }
    }

    /// <summary>The hidden player walks along, and the camera with it.</summary>
    private IEnumerator Move(CharacterBase target, Loc fm, Loc to)
    {
        target.PlayWalk(fm.Toward(to));
        var (src, dst, z) = (fm.ToPosition(), to.ToPosition(), Player.PositionZ);
        // The longer axis sets the time, so a diagonal step takes as long as a straight one; 580
        // units take 2 seconds.
        var duration = Math.Max(Math.Abs(dst.X - src.X), Math.Abs(dst.Y - src.Y)) / WalkingSpeed;
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Time.DeltaTime;
            Player.Position = Utils.Lerp(src, dst, elapsed / duration, z);
            // When the player is the walker, this copies the position onto itself; an NPC is drawn
            // along by it.
            target.Position = Player.Position;
            Player.SyncCameraPosition();
            yield return null;
        }
    }
}
