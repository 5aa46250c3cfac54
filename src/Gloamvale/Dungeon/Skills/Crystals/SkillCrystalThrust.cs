/*
 * Slides the monster ahead along the player's direction. StrikeEnemy draws the hit and plays the
 * swing, then StartThrust asks FindEnd for the last free cell, moves the target there and damages
 * it together with the enemies that stopped it.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Pushes the monster ahead away, into whatever is behind it.</summary>
public sealed class SkillCrystalThrust(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowBase(skill, skillOwner)
{
    public int ThrustRange => Value1;

    public int InvolvedDamageDefault => Value2;

    /// <summary>
    /// Value3 is a percentage: 150 gives a factor of 1.5.
    /// </summary>
    public float DamageFactor => Value3 / 100f;

    /// <summary>Puzzles leave nothing to chance.</summary>
    protected override IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys)
    {
        // In a puzzle dungeon the first condition fails, so the hit isn't even drawn.
        if (!sys.IsPuzzleDungeon && !ProcPlayerDirectAttack.DrawAttackHitProbability(
            player, sys.DungeonSettingMaster.PlayerAttackHitProbability, sys.Random))
        {
            yield return CharacterUtils.Miss(player, target, sys);
            yield break;
        }

        sys.Play(SoundEffects.PlayerWeaponSwing);
        yield return CharacterUtils.DirectAttackAnimation(player, sys);
        yield return sys.Parallel(StartThrust(player, target, sys), CharacterUtils.RestoreWalk(player));
    }

    private IEnumerator StartThrust(Player player, Enemy target, MainSystem sys)
    {
        var (to, isBlocked, obstacles) = FindEnd(player.Dir, target, sys);
        target.PlayDamage(target.Dir);
        yield return Push.Slide(target, player, to, isBlocked);
        yield return new WaitForSeconds(0.1f);
        Push.Stop(target, to);
        yield return sys.Parallel(
        [
            ProcPlayerDirectAttack.RunNoAttackAnimation(
                player, target, isAlwaysHit: true, isAlwaysCritical: false, DamageFactor, preActionOnHit: null, sys),
            .. obstacles.Select(obstacle => DamageObstacle(player, obstacle, sys)),
        ]);
        // Water doesn't stop the slide, so a surviving target can end in it. For a large one, a
        // single cell in water is enough.
        if (target.Hp > 0 && target.Locs.Any(sys.IsWaterCell))
        {
            yield return sys.Warp(target);
        }

        sys.PassiveEnemyActionIf();
    }

    /// <summary>Rock and other monsters end the way; water doesn't.</summary>
    private (Loc To, bool IsBlocked, Enemy[] Obstacles) FindEnd(Dir dir, Enemy target, MainSystem sys)
    {
        // Holds the last free cell. With a range of 3 and rock two cells behind the target, the
        // first step is taken and the second returns, so the target moves one cell and counts as
        // blocked.
        var to = target.Loc;
        for (var i = 0; i < ThrustRange; i++)
        {
            var next = to.Forward(dir);
            Loc[] locs = target.IsQuad ? next.Quad() : [next];
            // A large target's next cells overlap its present ones, so it must be left out or it
            // would block itself. Distinct keeps a large obstacle from being damaged twice.
            Enemy[] obstacles = [.. locs.Select(sys.FindEnemy).CollectNotNull().Distinct().Where(enemy => enemy != target)];
            if (obstacles.Length > 0 || locs.Any(sys.IsWallCell))
            {
                return (to, true, obstacles);
            }

            to = next;
        }

        return (to, false, []);
    }

    /// <summary>
    /// The damage is worked out from the obstacle and InvolvedDamageDefault; DamageFactor counts
    /// only for the pushed target.
    /// </summary>
    private IEnumerator DamageObstacle(Player player, Enemy obstacle, MainSystem sys)
    {
        var damage = Push.CalcInvolvedDamage(obstacle, InvolvedDamageDefault);
        sys.Msg.Damage(obstacle, damage);
        yield return Proc.DirectDamage(player, obstacle, damage, isCritical: false, CauseType.PlayerDirectAttack, sys);
    }
}
