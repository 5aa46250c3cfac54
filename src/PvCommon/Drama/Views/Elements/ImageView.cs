using System.Reactive.Disposables;
using PvCommon.Resource;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a picture, cut to the shape of its mask.</summary>
public abstract class ImageView : ElementView<Image>
{
    private readonly Mask _mask;

    protected ImageView(QuarnObject view)
        : base(view) => _mask = ElementRoot.AddComponent(new Mask { Enabled = false });

    /// <summary>Loads picture and mask. Set it before the element.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    internal ImageView Show(Image image, IResourceProvider? resources)
    {
        (ResourceProvider, Element) = (resources, image);
        return this;
    }

    protected override void OnElementChanged(Image element, CompositeDisposable bindings)
    {
        base.OnElementChanged(element, bindings);
        bindings.Add(new Binding(element, nameof(element.Source), OnSourceChanged));
        bindings.Add(new Binding(element, nameof(element.Mask), OnMaskChanged));
    }

    protected abstract void OnSourceChanged(CompositeDisposable value);

    protected virtual void OnMaskChanged(CompositeDisposable value) =>
        ResourceProvider.LoadPicture<Sprite>(Element!.Mask, value, shape => (_mask.Shape, _mask.Enabled) = (shape, shape is not null));
}
