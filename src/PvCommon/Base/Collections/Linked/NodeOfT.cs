/*
 * Keeps its item for life, while Next can be relinked.
 */
namespace PvCommon.Collections;

public sealed class Node<T>(T item, INode<T>? next) : INode<T>
    where T : class
{
    public T Item => item;

    public INode<T>? Next { get; set; } = next;
}
