using System.Runtime.CompilerServices;

namespace PvCommon.Collections;

public static class Node
{
    public static Node<T> Create<T>(T item)
        where T : class => new(item, null);

    /// <summary>A new, unlinked node with the same item.</summary>
    [OverloadResolutionPriority(1)]
    public static Node<T> Create<T>(INode<T> node)
        where T : class => new(node.Item, null);
}
