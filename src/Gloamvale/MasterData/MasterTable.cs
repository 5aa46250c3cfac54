/*
 * Keeps the rows of one record type both as a list and as a dictionary by key. Until Fill runs,
 * the list is empty and lookups find nothing; Fill then sets both from the array that the loader
 * read.
 */
using System.Diagnostics.CodeAnalysis;
using GeneratedCommon;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>The rows of one table in their order. Of rows with the same key, lookups find the first.</summary>
public sealed class MasterTable<T> : IInventory<T>, IMasterTable
    where T : class, IIdentifiable
{
    private readonly Dictionary<Identity, T> _rowsByKey = [];

    public IReadOnlyList<T> Items { get; private set; } = [];

    IEnumerable<T> IInventory<T>.Items => Items;

    Type IMasterTable.RecordType => typeof(T);

    public T? GetItem(int? id) => GetItem(new Identity(id));

    public T? GetItem(Identity id) => _rowsByKey.GetValueOrDefault(id);

    public bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item) => _rowsByKey.TryGetValue(id, out item);

    void IMasterTable.Fill(Array rows, MasterRepository repository)
    {
        var items = (T[])rows;
        _rowsByKey.EnsureCapacity(items.Length);
        foreach (var item in items)
        {
            // TryAdd leaves an earlier row in place, where Add would throw on a duplicate key.
            // Later duplicates still appear in Items.
            _rowsByKey.TryAdd(item.Id, item);
        }

        DependentExtensions.SetRepository(items, repository);
        Items = items;
    }
}
