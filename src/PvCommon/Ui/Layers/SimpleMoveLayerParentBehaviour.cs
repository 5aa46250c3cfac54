using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A node of the view tree for others to fill.</summary>
public class SimpleMoveLayerParentBehaviour : QuarnBehaviour, IComposite
{
    /// <summary>Under which a layer is offered.</summary>
    public required string Key { get; init; }

    public IDictionary<string, object?> DataBag { get; } = new Dictionary<string, object?>();

    public IReadOnlyList<IComposite> Parents => Transform.GetVisualParent();
}
