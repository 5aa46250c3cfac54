using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Offers a layer to everything below it.</summary>
public sealed class MoveLayerParentBehaviour : SimpleMoveLayerParentBehaviour
{
    public required RectTransform Layer { get; init; }

    protected override void Awake() => this.SetDataBagValue(Key, Layer);
}
