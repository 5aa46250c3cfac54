/*
 * Resisting, healing, cursing and transforming are coroutines that change state, sound and message
 * first and then wait for the effect to be seen. Both ways to transform a monster meet in
 * TryTransform, which differs for them only in how the new kind is chosen, and which hands over to
 * TransformEnemyInternal once the monster has failed to resist. Nothing happens until the returned
 * routine is run.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>What several skills do to a character besides damage.</summary>
public static partial class Proc
{
    public static IEnumerator EffectPopupResist(CharacterBase target, MainSystem sys, bool isShowLogMessage)
    {
        sys.Play(SoundEffects.EffectResist);
        if (isShowLogMessage)
        {
            sys.MessageFormat(TermDefinition.DungeonPage.Skill_Resist, target.Name);
        }

        yield return EffectAnim.PopupResist(target);
        yield return new WaitForSeconds(0.2f);
    }

    /// <summary>Gives strength back and heals every ailment.</summary>
    public static IEnumerator Elixir(CharacterBase? target, MainSystem sys)
    {
        // A target that is no player, or whose RecoverPower returns false, gets no message here,
        // but its ailments are still healed below.
        if (target is Player player && player.RecoverPower())
        {
            sys.Message(TermDefinition.DungeonPage.SkillElixir);
        }

        foreach (var status in Status.GetNegativeStatusTypes())
        {
            // With a null target the comparison is false for each status, so only the closing wait
            // remains.
            if (target?.RemoveStatus(status) == true)
            {
                sys.Msg.RecoverStatus(status);
            }
        }

        yield return new WaitForSeconds(0.5f);
    }

    /// <summary>Curses one of the things that the player wears.</summary>
    public static IEnumerator CurseEquipment(Player player, MainSystem sys)
    {
        // This comes before Guard, so a player with nothing to curse sees no message about having
        // warded it off.
        if (!player.CanCurseEquipment())
        {
            yield break;
        }

        if (player.Guard(AbilityType.NoEffectCurse, sys.Random))
        {
            sys.MessageFormat(TermDefinition.DungeonPage.GuardCurse, player.Name);
            yield break;
        }

        if (player.ChooseCurseTargetEquipmentOrNull(sys.Random) is not { } item)
        {
            yield break;
        }

        // The name is read before SetCurse, so the message shows it as it stood until then.
        var name = item.DisplayNameWithColor;
        item.SetCurse();
        sys.MessageFormat(TermDefinition.DungeonPage.GotCursedMessageFormat, name);
        sys.Play(SoundEffects.PlayerEquipmentCursed);
        yield return new WaitForSeconds(0.8f);
    }

    /// <summary>Turns a monster into another one.</summary>
    public static IEnumerator TryTransformEnemy(
        CharacterBase? sourceCharacter, EnemyTransformationType enemyTransformationType, MainSystem sys) =>
        TryTransform(sourceCharacter, sys, enemy => sys.PickUpEnemyTransformationId(
            master => master.Id == enemy.Id, enemyTransformationType == EnemyTransformationType.FloorPopupOnly));

    /// <summary>Turns a monster into one of a certain kind.</summary>
    public static IEnumerator TryTransformEnemySpecifically(
        CharacterBase? sourceCharacter, int targetEnemyMasterId, MainSystem sys) =>
        TryTransform(sourceCharacter, sys, _ => targetEnemyMasterId);

    public static IEnumerator TransformEnemyInternal(Enemy sourceEnemy, int targetEnemyMasterId, MainSystem sys)
    {
        // Large ones and bosses stay what they are.
        if (sys.MasterGetter.FindEnemyMaster(targetEnemyMasterId) is null || sourceEnemy.IsBoss || sourceEnemy.IsQuad)
        {
            yield break;
        }

        // Place and direction are taken while the old monster still stands. It must leave through
        // OnDied before the new one is put on the same cell. As DieIf is not involved, nobody
        // earns experience for it.
        var (loc, dir) = (sourceEnemy.Loc, sourceEnemy.Dir);
        sourceEnemy.OnDied(DeathCauseType.System, isItemDropPromised: false, sys);
        sys.PlaceEnemy(targetEnemyMasterId, loc, dir, isActImmediately: true);
        sys.Play(SoundEffects.EffectTransformation);
        yield return SSEffect.Smoke(loc);
    }

    /// <summary>
    /// The kind is chosen only after the guard has failed. A chooser that returns null ends the
    /// routine silently, while a target that is no monster gets the message that nothing happened.
    /// </summary>
    private static IEnumerator TryTransform(CharacterBase? sourceCharacter, MainSystem sys, Func<Enemy, int?> chooseId)
    {
        if (sourceCharacter is not Enemy enemy)
        {
            yield return sys.MessageWithWait(TermDefinition.DungeonPage.NothingHappened);
        }
        else if (enemy.Guard(AbilityType.NoEffectEnemyTransformation, sys.Random))
        {
            yield return EffectPopupResist(enemy, sys, isShowLogMessage: true);
        }
        else if (chooseId(enemy) is { } id)
        {
            yield return TransformEnemyInternal(enemy, id, sys);
        }
    }
}
