/*
 * Runs an enemy's thrust against the player. Apply turns the enemy, chooses its animation and
 * starts StartThrust, which slides the player back, settles him in his new cell and only then
 * deals the damage. Stumble, reflected damage and a trap in the new cell follow in that order, and
 * only if he survives.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Pushes the player away and hurts whomever it runs into; some let it stumble as well.</summary>
public sealed class SkillThrust(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public int ThrustRange => Value1;

    public bool IsTrip => Value3 == 1;

    /// <summary>
    /// At least 1, so a Value4 of 0 still gives a range.
    /// </summary>
    public int ItemDropRange => Math.Max(1, Value4);

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        if (target is not Player player)
        {
            yield break;
        }

        sender.TurnAround(player);
        if (sender.IsKingSlime)
        {
            // StartThrust is an iterator, so nothing moves until ProcEnemyBodyAttack runs it.
            yield return ProcEnemyBodyAttack.Run(sender, player, StartThrust(sender, player, sys), sys);
            yield break;
        }

        sys.Play(SoundEffects.EnemyAttackSwing);
        yield return sender.IsGeneralKnight
            ? CharacterUtils.SkillAttackAnimation(sender, player, sys)
            : CharacterUtils.DirectAttackAnimation(sender, player, sys);
        yield return sys.Parallel(StartThrust(sender, player, sys), CharacterUtils.RestoreWalk(sender));
    }

    private IEnumerator StartThrust(Enemy enemy, Player player, MainSystem sys)
    {
        // Push.Stop changes the player's cell, and OnPlayerDisplaced needs the old one.
        var from = player.Loc;
        var isInPassage = sys.IsPassageCell(from);
        player.PlayDamage(player.Toward(enemy));
        // Looks behind the player, opposite to the way he faces, over ThrustRange cells.
        var line = sys.FindFrontCharacter(from, player.Dir.Opposite(), ThrustRange);
        var isBlocked = line.Type != FindFrontResultType.Nothing;
        // If something is in the way he stops in the cell before it. Slide carries him 0.55 of a
        // cell further for the bump, and Stop then sets him on the cell itself.
        var to = isBlocked ? line.PrevDestinationLoc : line.DestinationLoc;
        yield return Push.Slide(player, enemy, to, isBlocked, Follow);
        yield return new WaitForSeconds(0.06f);
        Push.Stop(player, to);
        // Stop moves him after the last callback from Slide, so camera and spotlight have to catch
        // up once more.
        Follow();
        sys.OnPlayerDisplaced(from);

        var damage = DamageCalculator.CalcPlayerDamage(enemy, player, sys.Random);
        yield return Damage(enemy, player, line.Target, damage, sys);
        if (player.Hp < 1)
        {
            yield break;
        }

        if (IsTrip)
        {
            // Without a wall behind it the player falls on its face.
            player.UpdateDir(line.IsWallCollided ? player.Dir : player.Dir.Opposite());
            yield return UseOther(SkillType.Trip, [ItemDropRange], player, sys);
            player.PlayWalk(player.Toward(enemy));
        }

        yield return Proc.ReflectDirectDamageIf(enemy, player, [damage], sys);
        // The trap is looked up in the landing cell and queued as an act of its own, not run here.
        if (sys.FindFieldTrap(to) is { } trap)
        {
            sys.AddAct(new ActPlayerFireTrap(player, trap, fromFootCommand: false));
        }

        sys.PassiveEnemyActionIf();

        void Follow()
        {
            player.SyncCameraPosition();
            if (isInPassage)
            {
                sys.UpdatePassageSpotlightPosition(player.Position);
            }
        }
    }

    /// <summary>
    /// The obstacle is null if he hit a wall or nothing, and then he alone is hurt. A character in
    /// the way takes Value2, or 1 with a metal body, whatever the player's damage was.
    /// </summary>
    private IEnumerator Damage(Enemy enemy, Player player, CharacterBase? obstacle, int damage, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerDamage);
        (CharacterBase Target, int Damage)[] victims =
            obstacle is null ? [(player, damage)] : [(player, damage), (obstacle, Push.CalcInvolvedDamage(obstacle, Value2))];
        Array.ForEach(victims, victim => sys.Msg.Damage(victim.Target, victim.Damage));
        var cause = new DamageCause(CauseType.Enemy, enemy.Id);
        yield return sys.Parallel(Array.ConvertAll(
            victims, victim => Proc.DamageSpecial(victim.Target, victim.Damage, cause, sys)));
    }
}
