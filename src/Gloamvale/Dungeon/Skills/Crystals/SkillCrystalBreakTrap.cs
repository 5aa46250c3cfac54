/*
 * Breaks Value1 percent of the floor's traps, chosen at random, and tells whether that was all of
 * them. A floor without traps gets only a message.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Breaks some of the floor's traps, also those that nobody has found.</summary>
public sealed class SkillCrystalBreakTrap(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const float MessageTime = 1.3f;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var traps = sys.FieldTraps;
        if (traps.Length == 0)
        {
            sys.Message(TermDefinition.SkillCrystal.BreakTrap_NoTrap);
            yield return new WaitForSeconds(MessageTime);
            yield break;
        }

        // Rounds down, but breaks at least one: 30 percent of 7 gives 2, and 10 percent of 5 gives
        // 0, raised to 1. Clamp would throw for an empty array, which is why that case returns
        // earlier.
        var count = Math.Clamp(Value1 * traps.Length / 100, 1, traps.Length);
        var broken = Utils.ChooseN(traps, count, sys.Random);
        sys.Play(SoundEffects.EffectBadness);
        yield return sys.Parallel(Array.ConvertAll(broken, trap => BreakTrap(trap, sys)));
        sys.Message(count == traps.Length
            ? TermDefinition.SkillCrystal.BreakTrap_AllTrapsBroken
            : TermDefinition.SkillCrystal.BreakTrap_SomeTrapsBroken);
        yield return new WaitForSeconds(MessageTime);
    }

    /// <summary>
    /// The trap vanishes half a second into the smoke, and the visible traps are refreshed after
    /// its removal.
    /// </summary>
    private static IEnumerator BreakTrap(FieldTrap trap, MainSystem sys) =>
        sys.Parallel(SSEffect.Smoke(trap.Loc), Utils.DelayThen(0.5f, () =>
        {
            sys.RemoveFieldTrap(trap);
            sys.UpdateFieldTrapVisible();
        }));
}
