using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Fires the animator's trigger that is called like the state, and hands the state's parameters on.</summary>
public sealed class AnimatorElementStateGroup(Animator? animator) : ElementStateGroup
{
    public override void SetParamater(string name, object value)
    {
        ArgumentNullException.ThrowIfNull(name);
        animator?.SetParameter(name, value);
    }

    public override object? GetParamater(string name)
    {
        ArgumentNullException.ThrowIfNull(name);
        return animator?.GetParameter(name);
    }

    protected override void OnStateChanged(string state) => animator?.SetTrigger(state);
}
