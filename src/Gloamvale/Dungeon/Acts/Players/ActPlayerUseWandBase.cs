/*
 * Plays the waving of a wand and brings its magic to what findResult names. UseWandInternal swings
 * the wand and stops there when its value is 0; otherwise it spends one and sends the star out
 * while the player returns to the walking pose. Without a target the wand acts on the destination
 * cell. A reflecting target sends the star back, and the player takes the hit instead. RestoreWalk
 * puts the position back and calls the subclass's callback, whether or not the wand was empty.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Waves a wand, whose star brings its magic to the first monster in the line, or to where the line ends.</summary>
public abstract class ActPlayerUseWandBase(Player player, DungeonItem wandItem, FindFrontResult findResult)
    : ActPlayerBase(player)
{
    private const int SwingFrame = 5;
    private const float ReflectionDelay = 0.3f;

    // From north clockwise, from the sprite's place to the wand's tip.
    private static readonly (float X, float Y)[] TipPlaces =
        [(7, 17), (24, 7), (30, -10), (16, -26), (-8, -28), (-27, -19), (-32, -6), (-16, 13)];

    public DungeonItem WandItem { get; } = wandItem;

    /// <param name="onSwingingAnimationFinished">Called when the player stands again as before.</param>
    /// <param name="sys">The run.</param>
    protected IEnumerator UseWandInternal(Action onSwingingAnimationFinished, MainSystem sys)
    {
        var position = Player.Position;
        sys.Msg.UseItem(WandItem);
        sys.Play(SoundEffects.PlayerWaveWand);
        Player.ClearSealing(WandItem.Type.ToSealType());
        // The attack depth is for the swing only; RestoreWalk puts the saved position back.
        Player.Position = Utils.SubstituteZ(position, CharacterUtils.GetAttackPositionZ(Player));
        Player.PlayWand(Player.Dir);
        yield return Player.WaitAnimation(SwingFrame);
        // An empty wand still costs the swing and clears the sealing, but it sends no star and
        // identifies nothing.
        if (WandItem.Value == 0)
        {
            yield return RestoreWalk(position, onSwingingAnimationFinished);
            yield break;
        }

        sys.Play(SoundEffects.PlayerWand);

        // The name that it had before this use.
        var trueName = WandItem.TrueNameWithColor;
        WandItem.DecreaseValue(1);
        var dir = Player.Loc.Toward(findResult.DestinationLoc);
        var isReflected = IsReflectMagic(findResult.Target);
        // Only a reflected star that heads south takes its depth from the target, 0.01 beyond the
        // target's z. The "!" holds because IsReflectMagic is false for null.
        var starZ = isReflected && dir is Dir.SE or Dir.S or Dir.SW ? findResult.Target!.PositionZ + 0.01f : 0;
        yield return sys.Parallel(RestoreWalk(position, onSwingingAnimationFinished), FlyStar(dir, starZ, sys));
        if (findResult.Target is not { } target)
        {
            yield return WandItem.Hit(Player, findResult.DestinationLoc, sys);
            yield break;
        }

        if (isReflected)
        {
            sys.Play(SoundEffects.EnemyMagicReflection);
            // The star sets out on its way back ReflectionDelay seconds after the target's
            // reflecting pose has begun.
            yield return sys.Parallel(
                target.ActionReflectionSkill(dir.Opposite()),
                Utils.DelayThen(ReflectionDelay, FlyStarBack(dir.Opposite(), starZ, sys)));
            // From here the player is the victim, so Hit passes the player as both user and
            // target.
            target = Player;
        }

        yield return Hit(target, trueName, sys);
    }

    /// <summary>
    /// Comparing with true makes a missing target count as not reflecting; a sealed one doesn't
    /// reflect either.
    /// </summary>
    private static bool IsReflectMagic(CharacterBase? target) =>
        target?.HasAbility(AbilityType.MagicReflection) == true && !target.IsStatus(StatusType.Seal);

    private IEnumerator RestoreWalk(Vector3 position, Action onSwingingAnimationFinished)
    {
        // Restoring earlier would cut the swing short. The callback comes last, when the player is
        // back in place and in the walking pose.
        while (Player.IsAnimationRunning)
        {
            yield return null;
        }

        Player.Position = position;
        Player.PlayWalk();
        onSwingingAnimationFinished();
    }

    private IEnumerator FlyStar(Dir forwardDir, float starZ, MainSystem sys)
    {
        // The index relies on Dir's values running in the order of TipPlaces, so north is 0 and
        // gives (7, 17).
        var (x, y) = TipPlaces[(int)Player.Dir];
        var step = Player.Dir.Delta();
        var src = Player.ActualPosition + new Vector3(x, y, 0);

        // The star keeps beside the line as the wand's tip does.
        var beside = (step.Row, step.Col) switch
        {
            (0, _) => new Vector3(0, y, 0),
            (_, 0) => new Vector3(x, 0, 0),
            _ => new Vector3(x, y, 0) + new Vector3(-step.Col, step.Row, 0) * Math.Max(Math.Abs(x), Math.Abs(y)),
        };
        // At the far end, beside pulls the tip's offset back along the line. Facing north, (7, 17)
        // becomes (7, 0); facing north-east, (24, 7) less 24 on both axes becomes (0, -17).
        return WandStar.PlayMovingStarWithSub(forwardDir, src, Utils.ClampInScreen(src, GetEffectHitPosition() + beside), starZ, sys);
    }

    private IEnumerator FlyStarBack(Dir forwardDir, float starZ, MainSystem sys)
    {
        // Here the far end is the start, so that is what gets clamped, and the star ends on the
        // player, not at the wand's tip.
        var dst = Player.ActualPosition;
        return WandStar.PlayMovingStarWithSub(forwardDir, Utils.ClampInScreen(dst, GetEffectHitPosition()), dst, starZ, sys);
    }

    /// <summary>
    /// A quad target is aimed at through the cell that the line reached, not through its own
    /// position; the pattern also fails on null, so a line without a target does the same.
    /// </summary>
    private Vector3 GetEffectHitPosition() => findResult.Target is { IsQuad: false } target
        ? target.ActualPosition
        : findResult.DestinationLoc.ToPosition() + Config.GetCharacterStandPositionOffset();

    private IEnumerator Hit(CharacterBase target, string trueName, MainSystem sys)
    {
        if (WandItem.ShouldDisplayWandHitEffect)
        {
            sys.Play(SoundEffects.PlayerMagicalAttack);
            yield return SSEffect.HitMagic(target.ActualPosition);
        }

        if (WandItem.IsUnidentified)
        {
            RevealUnidentifiedItem(WandItem, ItemIdentificationState.IdentifiedDirectly, trueName, sys);
        }

        yield return WandItem.Hit(Player, target, sys);
    }
}
