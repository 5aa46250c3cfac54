namespace PvCommon.Inventories;

public static partial class InventoryItemHolder
{
    /// <summary>Remembers the item that fitted last, to know it again when it is removed.</summary>
    public sealed class HookedPredicate<T>(Func<T, bool> predicate)
        where T : IIdentifiable
    {
        public Identity Id { get; private set; }

        public bool Check(T item)
        {
            if (!predicate(item))
            {
                return false;
            }

            Id = item.Id;
            return true;
        }

        public bool IdCheck(Identity id) => Id.HasValue && Id == id;
    }
}
