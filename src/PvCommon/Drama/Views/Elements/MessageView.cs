using System.Reactive.Disposables;
using System.Text.RegularExpressions;
using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Writes a message into a window. Where the window comes from is up to the derived view.</summary>
public abstract partial class MessageView(QuarnObject view) : ElementView<Message>(view)
{
    private readonly SerialDisposable _textBindings = new();

    /// <summary>Loads the background. Set it before the element.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    /// <summary>Where the text stands in its window.</summary>
    public Alignment TextAnchor =>
        Element is { HorizontalTextAlignment: var horizontal, VerticalTextAlignment: var vertical } && Enum.IsDefined(horizontal) && Enum.IsDefined(vertical)
            ? (Alignment)((int)vertical * 3 + (int)horizontal)
            : Alignment.UpperLeft;

    /// <summary>Null while there is no window, or in one without a text.</summary>
    public abstract Text? Text { get; }

    /// <summary>Shows that the text is complete and waits for the reader.</summary>
    protected abstract QuarnObject? WaitingIcon { get; }

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorTag { get; }

    internal MessageView Show(Message message, IResourceProvider? resources)
    {
        (ResourceProvider, Element) = (resources, message);
        return this;
    }

    protected override void OnElementChanged(Message element, CompositeDisposable bindings)
    {
        base.OnElementChanged(element, bindings);
        BindText(element);
        bindings.Add(Disposable.Create(() => _textBindings.Disposable = null));
        bindings.Add(new Binding(element, nameof(element.Background), OnBackgroundChanged));
    }

    /// <summary>Shows all but the background from now on. Call it again for a new window.</summary>
    protected void BindText(Message message) => _textBindings.Disposable = new CompositeDisposable(
        new Binding(message, nameof(message.Text), OnTextChanged),
        new Binding(message, nameof(message.Rest), OnTextChanged),
        new Binding(message, nameof(message.IsTyping), OnIsTypingChanged),
        new Binding(message, nameof(message.FontSize), OnFontSizeChanged),
        new Binding(message, nameof(message.TextColor), OnTextColorChanged),
        new Binding(message, nameof(message.Margin), OnMarginChanged),
        new Binding(message, nameof(message.HorizontalTextAlignment), OnHorizontalTextAlignmentChanged),
        new Binding(message, nameof(message.VerticalTextAlignment), OnVerticalTextAlignmentChanged));

    /// <summary>What is still to be typed stands there unseen.</summary>
    protected virtual void OnTextChanged(CompositeDisposable value) =>
        Text?.Content = Element!.Rest.Length == 0 ? Element.Text : $"{Element.Text}<color=#00000000>{ColorTag.Replace(Element.Rest, "")}";

    protected virtual void OnIsTypingChanged(CompositeDisposable value) => WaitingIcon?.ActiveSelf = !Element!.IsTyping;

    protected virtual void OnFontSizeChanged(CompositeDisposable value) => Text?.FontSize = (int)Element!.FontSize;

    protected virtual void OnTextColorChanged(CompositeDisposable value) => value.Add(Text?.Bind(Element!.TextColor) ?? Disposable.Empty);

    /// <summary>For a view that lets the scene place its text. The library's windows keep their own room around it.</summary>
    protected virtual void OnMarginChanged(CompositeDisposable value)
    {
    }

    protected virtual void OnHorizontalTextAlignmentChanged(CompositeDisposable value) => Text?.Alignment = TextAnchor;

    protected virtual void OnVerticalTextAlignmentChanged(CompositeDisposable value) => Text?.Alignment = TextAnchor;

    protected abstract void OnBackgroundChanged(CompositeDisposable value);
}
