using System.Reactive.Disposables;
using GeneratedCommon.Tasks;
using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using Quarn;
using Color = Pelvane.Drama.ViewModels.Color;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Keeps graphics in step with the colours and pictures of a scene.</summary>
public static class GraphicExtensions
{
    /// <summary>Multiplies a graphic's own colours, so that white shows it as it was drawn.</summary>
    public static IDisposable Bind(this Graphic graphic, Color color) =>
        Binding.ForEach(color, [nameof(color.A), nameof(color.R), nameof(color.G), nameof(color.B)], () =>
        {
            if (graphic.Exists())
            {
                graphic.CrossFadeColor(color.ToQuarnColor(), 0);
            }
        });

    /// <summary>Shows a picture once it is loaded, unless its value has ended by then. Without a path, it shows null at once.</summary>
    internal static void LoadPicture<T>(this IResourceProvider? resources, string? path, CompositeDisposable value, Action<T?> show)
        where T : class
    {
        ShowAsync().FireAndForget();

        async Task ShowAsync()
        {
            if ((path is null ? Task.FromResult<T?>(null) : resources?.LoadAsync<T?>(path)) is { } loading && await loading is var picture && !value.IsDisposed)
            {
                show(picture);
            }
        }
    }

    internal static IDisposable BindPicture<T>(Background background, IResourceProvider? resources, Action<T?> show)
        where T : class =>
        resources is null ? Disposable.Empty : new Binding(background, nameof(background.Image), value => resources.LoadPicture(background.Image, value, show));
}
