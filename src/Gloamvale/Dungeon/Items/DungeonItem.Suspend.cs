/*
 * Packs the item, its cell and its state in this run for suspending.
 */
namespace InGame;

public sealed partial class DungeonItem
{
    public ItemInterruptionData ToInterruptionData(int row, int col, bool isDiscovered) => new(
        ToItem(), new Loc(row, col).ToInterruptionData(), isDiscovered, _mimicEnemyId, IdentificationState, TemporaryAbility);
}
