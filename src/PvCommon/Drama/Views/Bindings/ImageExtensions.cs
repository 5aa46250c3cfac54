using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using Quarn;
using Image = Quarn.Image;

namespace Pelvane.Drama.Views.Quarn;

public static class ImageExtensions
{
    /// <summary>Keeps the image in step with the background's picture.</summary>
    public static IDisposable Bind(this Image image, Background background, IResourceProvider? resources) =>
        GraphicExtensions.BindPicture<Sprite>(background, resources, image.Show);

    /// <summary>Without a sprite the image is hidden, since it would be a white area.</summary>
    internal static void Show(this Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite is not null);
}
