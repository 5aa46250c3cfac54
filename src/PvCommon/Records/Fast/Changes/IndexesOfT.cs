namespace GeneratedCommon.Perf.Serialization;

/// <summary>A path that knows the type of what it leads to.</summary>
public readonly record struct Indexes<T>(Indexes Index)
{
    public static implicit operator Indexes(Indexes<T> path) => path.Index;

    public Indexes<U> Append<U>(int propertyIndex) => new(Index.Append(propertyIndex));

    public Indexes<U> Append<U>(int propertyIndex, int arrayIndex) => new(Index.Append(propertyIndex, arrayIndex));

    /// <summary>Tells that the value here has changed.</summary>
    public void Set(IChangeNotifyer notifyer) => notifyer.Change(Index);

    /// <summary>Tells that one element of the value here has changed.</summary>
    public void Change(int index, IChangeNotifyer notifyer) => notifyer.Change(Index.Append(index));
}
