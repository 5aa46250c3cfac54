namespace InGame;

/// <content>What lies on the floor.</content>
public sealed partial class MainSystem
{
    /// <summary>A copy; traps that nobody has found are in it too.</summary>
    public FieldTrap[] FieldTraps => [.. _fieldTraps];

    public bool CanPlaceItem(Loc loc) => _floor.CanPlaceItem(loc, _fieldItems, _fieldTraps);

    public void AddFieldItem(FieldItemContentModel fieldItem) => _fieldItems.Add(fieldItem);

    public bool RemoveFieldItem(FieldItemContentModel fieldItem) => _fieldItems.Remove(fieldItem);

    public void ClearFieldItems() => _fieldItems.Clear();

    public FieldItemContentModel? FindFieldItem(Loc loc) => _fieldItems.FirstOrDefault(item => item.Loc == loc);

    public FieldItemContentModel? FindFieldItemById(int itemId) => _fieldItems.FirstOrDefault(item => item.Item.Id == itemId);

    /// <summary>For an item that a record names.</summary>
    public FieldItemContentModel FindFieldItemOrDie(Loc loc) =>
        FindFieldItem(loc) ?? throw new InvalidOperationException($"FieldItem が見つかりません: loc:{loc}");

    /// <inheritdoc cref="FindFieldItemOrDie"/>
    public FieldItemContentModel FindFieldItemByIdOrDie(int itemId) =>
        FindFieldItemById(itemId) ?? throw new InvalidOperationException($"FieldItem が見つかりません: itemId:{itemId}");

    public void AddFieldTrap(FieldTrap fieldTrap) => _fieldTraps.Add(fieldTrap);

    public FieldTrap? FindFieldTrap(Loc loc) => _fieldTraps.Find(trap => trap.Loc == loc);

    /// <summary>For a trap that a record names.</summary>
    public FieldTrap FindFieldTrapOrDie(Loc loc) =>
        FindFieldTrap(loc) ?? throw new InvalidOperationException($"FieldTrap が見つかりません: loc:{loc}");

    public bool ExistsFieldTrap(Loc loc) => FindFieldTrap(loc) is not null;

    public void RemoveFieldTrap(FieldTrap fieldTrap)
    {
        if (!_fieldTraps.Remove(fieldTrap))
        {
            Log.Warning($"フロアに配置されていないワナを削除しようとしました:{fieldTrap.Name} {fieldTrap.Loc}");
            return;
        }

        fieldTrap.Dispose();
    }

    public void AddFieldTips(FieldTips fieldTips) => _fieldTips.Add(fieldTips);

    public FieldTips? FindFieldTips(Loc loc) => _fieldTips.Find(tips => tips.Loc == loc);

    public void RemoveFieldTips(FieldTips fieldTips) => _fieldTips.Remove(fieldTips);
}
