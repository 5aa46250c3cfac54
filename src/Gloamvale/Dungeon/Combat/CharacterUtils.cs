/*
 * Plays close-range attacks as coroutines and starts the consequences of a blow at the frame where
 * it lands. A swing plays its clip and waits for the hit frame, often while a lunge carries the
 * attacker forward; then the caller's procedure starts together with RestoreWalk, which waits out
 * the clip and puts the attacker back. DirectAttackAnimation and SkillAttackAnimation stop at the
 * hit, so their caller has to see to the way back.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>How a blow at close range looks: the swing, the lunge, the moment of the hit, the way back.</summary>
public static class CharacterUtils
{
    private const float LungeTime = 0.1f;
    /// <summary>
    /// Counted in frames of the attack clip, so it has to change along with the clip.
    /// </summary>
    private const int HitFrame = 7;
    private const int HitFrameWithEffect = 9;

    /// <summary>
    /// Entry i times procedure i, and the length fixes how many procedures CrystalAttackFront3
    /// accepts.
    /// </summary>
    private static readonly int[] WideSlashHitFrames = [9, 12, 15];

    /// <summary>Swings; the procedure begins at the frame of the hit.</summary>
    public static IEnumerator SwingingDownFist(Player player, IEnumerator proc, MainSystem sys)
    {
        yield return AttackAndWaitToHit(player);
        yield return sys.Parallel(proc, RestoreWalk(player));
    }

    /// <summary>
    /// Like SwingingDownFist, but the procedure waits for the later hit frame, and the effect is
    /// disposed when the enumerator ends or is disposed.
    /// </summary>
    public static IEnumerator SwingingDownFistWithEffect(
        Player player, IEnumerator proc, Func<Vector3, SSEffectObject> createEffect, IPlayList effectSe, MainSystem sys)
    {
        using var effect = createEffect(player.ActualPosition);
        if (player.Dir is Dir.N or Dir.NE or Dir.NW)
        {
            // Adding the threshold cancels the one that GetAttackPositionZ subtracts, which leaves
            // the plain depth of the cell it chose.
            effect.SetPositionZ(GetAttackPositionZ(player) + SSCharacter.GetThresholdZ());
        }

        effect.Play(GetEffectAnimationNo(player.Dir));
        player.PlayAttack();
        sys.Play(effectSe);
        yield return player.WaitAnimation(HitFrameWithEffect);
        yield return sys.Parallel(proc, RestoreWalk(player));
    }

    /// <summary>A wide slash over the three cells ahead; each has its own procedure, or none.</summary>
    public static IEnumerator CrystalAttackFront3(Player player, IEnumerator?[] procs, int effectType, MainSystem sys)
    {
        // As this is an iterator, a wrong count throws at the first step, not at the call.
        if (procs.Length != WideSlashHitFrames.Length)
        {
            throw new ArgumentException($"A wide slash hits {WideSlashHitFrames.Length} cells: give a procedure, or null, for each.", nameof(procs));
        }

        var effect = SSEffect.GetCrystalWideSlash(player.ActualPosition, effectType);
        try
        {
            var root = effect.GetComponentInChildren<KinemoraRoot>()!;
            // For the directions that give null, the effect keeps the depth it was created with.
            if (GetWideSlashLoc(player) is { } loc)
            {
                root.Transform.Position = Utils.SubstituteZ(root.Transform.Position, loc.ToPosition().Z);
            }

            root.Play(new KinemoraRequest(GetEffectAnimationNo(player.Dir), Count: 1));
            player.PlayAttack();
            sys.Play(SoundEffects.CrystalAttackFront3);
            // The first procedure starts at frame 9, the second at 12 and the third at 15, all
            // counted on the effect's clip, not the player's.
            var hits = procs.Select((proc, i) => CrystalAttackFront3Internal(WideSlashHitFrames[i], root, proc));
            yield return sys.Parallel([.. hits, RestoreWalk(player)]);
        }
        finally
        {
            effect.Destroy();
        }
    }

    /// <summary>
    /// Without a procedure it ends at once and waits for no frame.
    /// </summary>
    public static IEnumerator CrystalAttackFront3Internal(int startProcFrameNo, KinemoraRoot root, IEnumerator? proc)
    {
        if (proc is not null)
        {
            yield return root.WaitAnimation(startProcFrameNo);
            yield return proc;
        }
    }

    /// <summary>Steps back to the own cell once the swing is over.</summary>
    public static IEnumerator RestoreWalk(CharacterBase target)
    {
        yield return target.WaitAttackAnimation();
        // Taken from the current cell, not from a remembered start, so an attacker whose cell
        // changed during the procedure ends up at the new one.
        target.Position = target.Loc.ToPosition();
        target.PlayWalk();
    }

    /// <summary>
    /// The destination is worked out at the call, before the lunge has moved the player.
    /// </summary>
    public static IEnumerator MoveDuringDirectAttack(Player player) => Lunge(player, CalcPlayerAttackDstPosition(player));

    public static Vector3 CalcPlayerAttackDstPosition(Player player)
    {
        var front = player.Front().ToPosition();
        // A straight lunge covers a third of the way and a diagonal one 40 percent: with cells 60
        // apart, 20 along one axis or 24 along both.
        var divisor = player.Dir.IsDiagonal() ? 2.5f : 3;
        return Utils.SubstituteZ(player.Position + (front - player.Position) / divisor, GetAttackPositionZ(player));
    }

    /// <summary>The depth at which an attacker stands before the cell that it strikes.</summary>
    public static float GetAttackPositionZ(CharacterBase character)
    {
        // A quad character is measured from the cell south of its own.
        var foot = character.IsQuad ? character.Loc.Forward(Dir.S) : character.Loc;
        var front = foot.Forward(character.Dir);
        // Facing a smaller row, the front cell's depth counts, otherwise the foot cell's; the
        // threshold then shifts it.
        return (front.Row < foot.Row ? front : foot).ToPosition().Z - SSCharacter.GetThresholdZ();
    }

    public static Vector3 CalcEnemyAttackDstPosition(Enemy attacker, CharacterBase target)
    {
        var front = attacker.Loc.Forward(attacker.Toward(target)).ToPosition();
        // The rate is in percent: 40 takes the attacker 0.4 of the way to the next cell towards
        // the target.
        var share = attacker.AnimParams.AttackApproachDistanceRate / 100f;
        return Utils.Lerp(attacker.Position, front, share, GetAttackPositionZ(attacker));
    }

    public static IEnumerator AttackAndWaitToHit(Player player)
    {
        player.PlayAttack();
        yield return player.WaitAnimation(HitFrame);
    }

    /// <summary>
    /// The hit frame comes from the monster's own parameters, whereas the player's is a constant.
    /// </summary>
    public static IEnumerator AttackAndWaitToHit(Enemy enemy)
    {
        enemy.PlayAttack();
        yield return enemy.WaitAnimation(enemy.AnimParams.AttackHitStartFrameNo);
    }

    /// <summary>
    /// Plays the skill clip but waits for the same frame number as the normal attack.
    /// </summary>
    public static IEnumerator SkillAttackAndWaitToHit(Enemy enemy)
    {
        enemy.PlaySkill(enemy.Dir);
        yield return enemy.WaitAnimation(enemy.AnimParams.AttackHitStartFrameNo);
    }

    /// <summary>Ends at the moment of the hit, with the attacker still leaning forward.</summary>
    public static IEnumerator DirectAttackAnimation(Player player, MainSystem sys) =>
        sys.Parallel(AttackAndWaitToHit(player), MoveDuringDirectAttack(player));

    /// <inheritdoc cref="DirectAttackAnimation(Player, MainSystem)"/>
    public static IEnumerator DirectAttackAnimation(Enemy senderEnemy, Player targetPlayer, MainSystem sys) =>
        sys.Parallel(AttackAndWaitToHit(senderEnemy), Lunge(senderEnemy, CalcEnemyAttackDstPosition(senderEnemy, targetPlayer)));

    /// <inheritdoc cref="DirectAttackAnimation(Player, MainSystem)"/>
    public static IEnumerator SkillAttackAnimation(Enemy senderEnemy, Player targetPlayer, MainSystem sys) =>
        sys.Parallel(SkillAttackAndWaitToHit(senderEnemy), Lunge(senderEnemy, CalcEnemyAttackDstPosition(senderEnemy, targetPlayer)));

    /// <summary>
    /// SwingingDownFist already includes the swing and the return, so only the lunge has to be
    /// added beside it.
    /// </summary>
    public static IEnumerator Miss(Player player, Enemy target, MainSystem sys) =>
        sys.Parallel(SwingingDownFist(player, MissInternal(player, target, sys), sys), MoveDuringDirectAttack(player));

    /// <summary>
    /// Message, sound and dodge start in the same step, at the hit frame when run through Miss;
    /// only the popup is waited for.
    /// </summary>
    public static IEnumerator MissInternal(Player player, Enemy target, MainSystem sys)
    {
        sys.Msg.Miss(player);
        sys.Play(SoundEffects.PlayerAttackMiss);
        target.ShowDodge(player);
        yield return EffectAnim.PopupMiss(target);
    }

    /// <summary>The clip of a slash towards a direction.</summary>
    public static int GetEffectAnimationNo(Dir dir) => SSCharacter.GetDirectionNo(dir, south: 0);

    /// <summary>
    /// Changes the position but not the cell, which is what lets RestoreWalk find the way back.
    /// </summary>
    private static IEnumerator Lunge(CharacterBase character, Vector3 dst)
    {
        character.ShowLunge(character is Enemy enemy ? enemy.AnimParams.AttackHitStartFrameNo : HitFrame);
        yield return CAction.MoveWithEase(character, LungeTime, dst, EaseType.OutExpo);
    }

    // The slash lies behind whoever stands on the nearer of its outer cells.
    private static Loc? GetWideSlashLoc(Player player) => player.Dir switch
    {
        Dir.NW => player.Loc.Forward(Dir.W),
        Dir.NE => player.Loc.Forward(Dir.E),
        Dir.N => player.Loc.Forward(Dir.NW),
        _ => null,
    };
}
