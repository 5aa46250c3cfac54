/*
 * Waves a wand that lies on the floor through UseWandInternal, hiding it for the swing and
 * restoring it in the callback.
 */
using System.Collections;

namespace InGame;

/// <summary>Waves the wand at the player's feet, which stays there.</summary>
public sealed class ActPlayerUseFootWand(Player player, FieldItemContentModel fieldItem, FindFrontResult findResult)
    : ActPlayerUseWandBase(player, fieldItem.Item, findResult)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.UseFootItem);

    protected override IEnumerator Run(MainSystem sys)
    {
        // Kept because the wand may have been hidden already; setting true afterwards would
        // uncover it.
        var isVisible = fieldItem.Visible;
        fieldItem.Visible = false;
        yield return UseWandInternal(() => fieldItem.Visible = isVisible, sys);
    }
}
