using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillTrapCurse(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CurseFrame = 60;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender is not Player player)
        {
            yield break;
        }

        using var curse = SSEffect.GetCurse(player);
        curse.Play();
        sys.Play(SoundEffects.EffectBadness);
        yield return curse.WaitAnimation(CurseFrame);
        yield return Proc.CurseEquipment(player, sys);
        yield return curse.WaitAnimation();
    }
}
