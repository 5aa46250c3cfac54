using GeneratedCommon.Data;

namespace PvCommon.ComponentModel;

/// <summary>A view model that notices the first view that shows it and the last one that lets it go.</summary>
public abstract class AttachableBase : BindableBase, IAttachable
{
    private int _attachedCount;

    public virtual void OnAttaching()
    {
        if (_attachedCount == 0)
        {
            OnFirstAttaching();
        }

        _attachedCount++;
    }

    public virtual void OnDetaching()
    {
        _attachedCount--;
        if (_attachedCount < 0)
        {
            throw new InvalidOperationException("too many OnDetaching call " + GetType().FullName);
        }

        if (_attachedCount == 0)
        {
            OnLastDetaching();
        }
    }

    protected virtual void OnFirstAttaching()
    {
    }

    protected virtual void OnLastDetaching()
    {
    }
}
