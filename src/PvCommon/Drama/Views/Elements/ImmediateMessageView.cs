using System.Reactive.Disposables;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a text over the sprite that its background names. The background's colour isn't shown.</summary>
public class ImmediateMessageView : MessageView
{
    public ImmediateMessageView(QuarnObject view)
        : base(view)
    {
        Background = ElementRoot.AddChild("Background", RectTransform.Fill(), new Image { Enabled = false });
        Text = ElementRoot.AddChild("Text", RectTransform.Fill(), new Text());
    }

    public Image Background { get; }

    public override Text Text { get; }

    /// <summary>Seen while nothing is being typed. Set it before the element.</summary>
    public Graphic? PagingIcon { get; set; }

    protected override QuarnObject? WaitingIcon => PagingIcon?.Object;

    protected override void OnBackgroundChanged(CompositeDisposable value) => value.Add(Background.Bind(Element!.Background, ResourceProvider));
}
