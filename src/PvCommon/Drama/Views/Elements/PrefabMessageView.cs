using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a text in a copy of the window that its background names.</summary>
public sealed class PrefabMessageView(QuarnObject view) : MessageView(view)
{
    private readonly TemplateSlot _window = new();
    private MessageComponent? _messageComponent;

    public override Text? Text => _messageComponent?.Text;

    protected override QuarnObject? WaitingIcon => _messageComponent?.WaitingIcon;

    protected override Task<IEnumerable<ElementStateGroup>> GetElementStateGroupsAsync() => _window.GetStateGroupsAsync(ElementStateGroups);

    protected override void OnBackgroundChanged(CompositeDisposable value)
    {
        var message = Element!;
        value.Add(new Binding(message.Background, nameof(Background.Image), window =>
            _window.Show(ResourceProvider, message.Background.Image, ElementRoot, window, copy => Connect(message, copy, window))));
    }

    private void Connect(Message message, QuarnObject copy, CompositeDisposable window)
    {
        _messageComponent = copy.GetComponent<MessageComponent>();
        window.Add(Disposable.Create(() => _messageComponent = null));
        BindText(message);
        window.Add(new Binding(message.Background, nameof(Background.Color), value =>
        {
            if (message.Background.Color is { } color && _messageComponent?.BackgroundColor is { } graphic)
            {
                value.Add(graphic.Bind(color));
            }
        }));
    }
}
