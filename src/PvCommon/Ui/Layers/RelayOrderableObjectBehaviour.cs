namespace PvCommon.UI.Controls;

/// <summary>Takes the order of the object from which it was moved along.</summary>
public sealed class RelayOrderableObjectBehaviour : MoveLayerChildBehaviour, IOrderableObject
{
    private IOrderableObject? _source;

    /// <summary>Whether it moves anew each time that it is enabled.</summary>
    public bool InitOnEnable { get; init; }

    public float Order => _source?.Order ?? 0;

    protected override void StartInternal()
    {
        _source = Object.Parent?.GetComponentInParent<IOrderableObject>() ?? _source;
        base.StartInternal();
    }

    protected override void OnEnable()
    {
        if (InitOnEnable)
        {
            StartInternal();
        }
    }
}
