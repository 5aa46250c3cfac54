using System.Collections;

namespace InGame;

/// <summary>Explains something to who steps on it, once.</summary>
public sealed class ActPlayerShowTips(Player player, FieldTips fieldTips) : ActPlayerBase(player)
{
    private const int AttackTipsId = 4003;

    public override bool ShouldSaveInterruptionData => false;

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        if (fieldTips.TipsMaster.Id == AttackTipsId)
        {
            sys.KeyPad.StartNavigationAttackButton();
        }

        yield return sys.ShowTipsUnderfoot();
        Config.WalkingDuration = Config.GetWalkingDuration(WalkingMode.Walking);
    }
}
