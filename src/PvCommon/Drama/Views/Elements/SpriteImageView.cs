using System.Reactive.Disposables;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a picture as a sprite. The former one stays until the next has been loaded.</summary>
public sealed class SpriteImageView : ImageView
{
    public SpriteImageView(QuarnObject view)
        : base(view) => Image = ElementRoot.AddChild("Picture", RectTransform.Fill(), new Image { Enabled = false, ReceivesPointer = false });

    public Image Image { get; }

    protected override void OnSourceChanged(CompositeDisposable value) => ResourceProvider.LoadPicture<Sprite>(Element!.Source, value, Image.Show);
}
