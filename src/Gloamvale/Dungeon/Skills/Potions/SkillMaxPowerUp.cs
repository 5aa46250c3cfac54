/*
 * Use splits on who receives it: an Enemy gets a lasting picture-and-message routine that raises
 * its offense correction, anybody else a higher maximum strength. Hit passes its target to Use, so
 * the same split holds for the one struck.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Makes the player able to become stronger, and monsters stronger at once.</summary>
public sealed class SkillMaxPowerUp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        sender is Enemy enemy ? StrengthenEnemy(enemy, sys) : StrengthenPlayer(sender, sys);

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);

    private IEnumerator StrengthenPlayer(CharacterBase player, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness);
        var (drawn, old) = (DrawGain(sys), player.MaxPower);
        player.IncreaseMaxPower(drawn);
        // Heals by the draw, not by the measured gain, so this step doesn't depend on how far the
        // maximum moved. The message below speaks of the maximum only.
        player.HealPower(drawn);
        var gain = player.MaxPower - old;
        yield return gain == 0
            ? LogNotWorking(sys)
            : sys.MessageFormatWithWait(
                TermDefinition.DungeonPage.SkillMaxPowerUpFormat, player.Name, MessageManager.MessagePositive(gain));
    }

    private static IEnumerator StrengthenEnemy(Enemy enemy, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectStatusRise);
        yield return SSEffect.Rise(enemy);
        sys.Play(SoundEffects.EffectGoodness);
        // A tenth of Atk with the fraction cut off, but at least 1: Atk 57 gives 5, while Atk 9
        // gives 0 and so 1.
        enemy.IncreaseOffenseCorrection(Math.Max(1, (int)(enemy.Atk * 0.1f)));
        yield return sys.MessageFormatWithWait(TermDefinition.DungeonPage.SkillMaxPowerUpForEnemyFormat, enemy.Name);
    }
}
