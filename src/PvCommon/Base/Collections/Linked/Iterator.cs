namespace PvCommon.Collections;

/// <summary>A place in a chain. It knows the node before it, so that its own node can be unlinked.</summary>
public sealed class Iterator<T>
    where T : class
{
    internal Iterator(INode<T> previous) => (Previous, Current) = (previous, previous.Next);

    public INode<T> Previous { get; }

    /// <summary>Null past the end.</summary>
    public INode<T>? Current { get; }

    public T CurrentItem => Current!.Item;

    public bool IsValid => Current != null;

    public Iterator<T> Next() => new(Current!);
}
