namespace PvCommon.UI.Controls;

/// <summary>A node of the view tree, with the services and values that it offers to everything below it.</summary>
public interface IComposite
{
    IDictionary<string, object?> DataBag { get; }

    /// <summary>The nodes to search after this one.</summary>
    IReadOnlyList<IComposite> Parents { get; }
}
