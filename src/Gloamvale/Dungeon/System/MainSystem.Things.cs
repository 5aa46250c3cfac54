namespace InGame;

/// <content>What lies on the floor.</content>
public sealed partial class MainSystem
{
    /// <summary>A copy; traps that nobody has found yet are in it.</summary>
    public FieldTrap[] FieldTraps => [.. _fieldTraps];

    public bool CanPlaceItem(Loc loc) => _floor.CanPlaceItem(loc, _fieldItems, _fieldTraps);

    public void AddFieldItem(FieldItemContentModel fieldItem) => _fieldItems.Add(fieldItem);

    public bool RemoveFieldItem(FieldItemContentModel fieldItem) => _fieldItems.Remove(fieldItem);

    public void ClearFieldItems() => _fieldItems.Clear();

    public FieldItemContentModel? FindFieldItem(Loc loc) => _fieldItems.FirstOrDefault(item => item.Loc == loc);

    public FieldItemContentModel? FindFieldItemById(int itemId) => _fieldItems.FirstOrDefault(item => item.Item.Id == itemId);

    public void AddFieldTrap(FieldTrap fieldTrap) => _fieldTraps.Add(fieldTrap);

    public FieldTrap? FindFieldTrap(Loc loc) => _fieldTraps.Find(trap => trap.Loc == loc);

    public bool ExistsFieldTrap(Loc loc) => FindFieldTrap(loc) is not null;

    public void RemoveFieldTrap(FieldTrap fieldTrap)
    {
        if (!_fieldTraps.Remove(fieldTrap))
        {
            throw new InvalidOperationException($"The floor has no such trap: {fieldTrap.Name} at {fieldTrap.Loc}.");
        }

        fieldTrap.Dispose();
    }

    public void AddFieldTips(FieldTips fieldTips) => _fieldTips.Add(fieldTips);

    public FieldTips? FindFieldTips(Loc loc) => _fieldTips.Find(tips => tips.Loc == loc);

    public void RemoveFieldTips(FieldTips fieldTips) => _fieldTips.Remove(fieldTips);
}
