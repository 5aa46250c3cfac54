using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Navigation;

/// <summary>A view that is clicked through the button on its object: by pointer, keys or gamepad.</summary>
internal sealed class ButtonView : CommonView
{
    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.GetComponent<Button>()?.Clicked += OnClicked;
    }

    private void OnClicked()
    {
        if (this.IsAllParentsEnabled())
        {
            _Click.OnNext(this);
        }
    }
}
