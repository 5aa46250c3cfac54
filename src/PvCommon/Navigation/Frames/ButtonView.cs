using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>A view that is clicked through the button on its object: by pointer, keys or gamepad.</summary>
public class ButtonView : CommonView
{
    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.GetComponent<Button>()?.Clicked += OnClicked;
    }

    protected virtual void OnClicked()
    {
        if (this.IsAllParentsEnabled())
        {
            _Click.OnNext(this);
        }
    }
}
