using GeneratedCommon.Reflection;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

public static class IInventoryExtensions
{
    /// <summary>The alias of a number in an inventory of aliases; that of 0 when there is none.</summary>
    public static T GetItemByAliased<T>(this IInventory<T> inventory, int value)
        where T : struct, IIdentifiable, ITypeAlias<int> =>
        inventory.GetItem(new Identity(value));
}
