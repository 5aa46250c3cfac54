/*
 * Carries the outcome of a downgrade with the item's earlier name, and turns the two into a
 * message.
 */
using System.Collections;

namespace InGame;

/// <param name="Type">What became of the equipment.</param>
/// <param name="EquipmentNamePre">What it was called before.</param>
public readonly record struct DowngradingEquipmentResult(DowngradingEquipmentResultType Type, string EquipmentNamePre)
{
    /// <summary>
    /// This is an iterator, so nothing is logged until the caller runs it.
    /// </summary>
    public IEnumerator LogResult(MainSystem sys)
    {
        // A type that isn't listed gives null, which means no message.
        var format = Type switch
        {
            DowngradingEquipmentResultType.Downgraded => TermDefinition.DungeonPage.SkillDowngradingEquipment_DowngradedFormat,
            DowngradingEquipmentResultType.Guarded => TermDefinition.DungeonPage.SkillDowngradingEquipment_GuardedFormat,
            DowngradingEquipmentResultType.LowerLimit => TermDefinition.DungeonPage.SkillDowngradingEquipment_LowerLimitFormat,
            _ => null,
        };
        if (format is not null)
        {
            sys.MessageFormat(format, EquipmentNamePre);
        }

        // The pause comes even when no message was written.
        yield return new WaitForSeconds(0.4f);
    }
}
