namespace InGame;

/// <content>What lies on the floor.</content>
public sealed partial class MainSystem
{
    /// <summary>A copy; traps that nobody has found yet are in it.</summary>
    public FieldTrap[] FieldTraps =>
        throw new NotImplementedException();

    public bool CanPlaceItem(Loc loc) =>
        throw new NotImplementedException();

    public void AddFieldItem(FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();

    public bool RemoveFieldItem(FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();

    public void ClearFieldItems() =>
        throw new NotImplementedException();

    public FieldItemContentModel? FindFieldItem(Loc loc) =>
        throw new NotImplementedException();

    public FieldItemContentModel? FindFieldItemById(int itemId) =>
        throw new NotImplementedException();

    public void AddFieldTrap(FieldTrap fieldTrap) =>
        throw new NotImplementedException();

    public FieldTrap? FindFieldTrap(Loc loc) =>
        throw new NotImplementedException();

    public bool ExistsFieldTrap(Loc loc) =>
        throw new NotImplementedException();

    public void RemoveFieldTrap(FieldTrap fieldTrap) =>
        throw new NotImplementedException();

    public void AddFieldTips(FieldTips fieldTips) =>
        throw new NotImplementedException();

    public FieldTips? FindFieldTips(Loc loc) =>
        throw new NotImplementedException();

    public void RemoveFieldTips(FieldTips fieldTips) =>
        throw new NotImplementedException();
}
