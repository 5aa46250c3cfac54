using PvCommon.UI.Controls;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows the states that a story scene gives one of its elements by name.</summary>
public abstract class ElementStateGroup : TypedQuarnBehaviour
{
    public string CurrentState
    {
        get;
        set
        {
            field = value;
            OnStateChanged(value);
        }
    }

    = "";

    public virtual void SetParamater(string name, object value)
    {
    }

    public virtual object? GetParamater(string name) => null;

    /// <summary>Called for every state that is set, also for the same one again.</summary>
    protected virtual void OnStateChanged(string state)
    {
    }
}
