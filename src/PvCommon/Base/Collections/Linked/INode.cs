/*
 * One link of a chain; a null Next ends it.
 */
namespace PvCommon.Collections;

public interface INode<T>
    where T : class
{
    T Item { get; }

    INode<T>? Next { get; set; }
}
