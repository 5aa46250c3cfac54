using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a text in a copy of the window that its background names.</summary>
public sealed class PrefabMessageView(QuarnObject view) : ElementView<Message>(view)
{
    protected override void OnElementChanged(Message element, CompositeDisposable bindings)
    {
        base.OnElementChanged(element, bindings);
        var background = element.Background;
        bindings.Add(new Binding(background, nameof(background.Image), window => ShowTemplate(background.Image, window, copy =>
        {
            if (copy.GetComponent<MessageComponent>() is { } component)
            {
                Connect(element, component, window);
            }
        })));
    }

    private static void Connect(Message message, MessageComponent component, CompositeDisposable bindings)
    {
        bindings.Add(new Binding(message, null, () => component.Show(message)));
        bindings.Add(new Binding(message, nameof(message.TextColor), value => value.Add(component.Text.Bind(message.TextColor))));
        bindings.Add(new Binding(message.Background, nameof(message.Background.Color), value =>
        {
            if (message.Background.Color is { } color)
            {
                value.Add(component.Background.Bind(color));
            }
        }));
    }
}
