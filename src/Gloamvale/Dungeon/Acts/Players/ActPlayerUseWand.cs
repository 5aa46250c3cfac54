/*
 * Waves a wand from the bag through UseWandInternal, with an empty callback because no floor item
 * has to be shown again.
 */
using System.Collections;

namespace InGame;

/// <summary>Waves a wand from the bag.</summary>
public sealed class ActPlayerUseWand(Player player, DungeonItem wandItem, FindFrontResult findResult)
    : ActPlayerUseWandBase(player, wandItem, findResult)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.UseOwnItem, WandItem.Id);

    protected override IEnumerator Run(MainSystem sys) => UseWandInternal(static () => { }, sys);
}
