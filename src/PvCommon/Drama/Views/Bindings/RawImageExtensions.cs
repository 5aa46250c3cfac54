using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

public static class RawImageExtensions
{
    /// <summary>Keeps the image in step with the background's picture. Without one it is hidden, since it would be a white area.</summary>
    public static IDisposable Bind(this RawImage rawImage, Background background, IResourceProvider? resources) =>
        GraphicExtensions.BindPicture<Texture>(background, resources, texture => (rawImage.Texture, rawImage.Enabled) = (texture, texture is not null));
}
