using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Moves its object into a layer that something above it offers. Without one it stays.</summary>
public class MoveLayerChildBehaviour : QuarnBehaviour, IComposite
{
    public required string ParentKey { get; init; }

    public IDictionary<string, object?> DataBag { get; } = new Dictionary<string, object?>();

    public IReadOnlyList<IComposite> Parents => Transform.GetVisualParent();

    protected override void Start() => StartInternal();

    protected virtual void StartInternal()
    {
        if (this.GetDataBagValue<RectTransform>(ParentKey) is { } layer)
        {
            Transform.SetParent(layer);
        }
    }
}
