using System.Numerics;
using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Keeps transforms in step with the values of a scene. An owner is the transform whose size measures a centre.</summary>
public static class RectTransformExtensions
{
    private static readonly Vector2 Middle = new(0.5f);

    public static IDisposable Bind(this RectTransform transform, Point point) =>
        Follow(point, () => transform.AnchoredPosition = point.ToQuarnPosition());

    /// <summary><see cref="Size.Auto"/> leaves the transform as large as it is.</summary>
    public static IDisposable Bind(this RectTransform transform, Size size) =>
        Binding.ForEach(size, [nameof(size.Width), nameof(size.Height)], () => transform.SizeDelta = new Vector2(
            double.IsNaN(size.Width) ? transform.SizeDelta.X : (float)size.Width,
            double.IsNaN(size.Height) ? transform.SizeDelta.Y : (float)size.Height));

    public static IDisposable Bind(this RectTransform transform, Scale scale, RectTransform owner) => new CompositeDisposable(
        new Binding(scale, nameof(scale.Center), value => value.Add(transform.BindPivot(scale.Center, owner))),
        Binding.ForEach(scale, [nameof(scale.ScaleX), nameof(scale.ScaleY)], () => transform.LocalScale = new Vector3(scale.ToQuarnVector2(), 0)));

    /// <summary><see cref="Rotation.Identity"/> leaves the transform as it is turned.</summary>
    public static IDisposable Bind(this RectTransform transform, Rotation? rotation, RectTransform owner) => rotation switch
    {
        RotationQuaternion blend => new Binding(blend, nameof(blend.Value), () => transform.LocalRotation = blend.ToQuarnQuaternion()),
        RotationAngleAxis turn => Binding.ForEach(
            turn,
            [nameof(turn.Angle), nameof(turn.AxisX), nameof(turn.AxisY), nameof(turn.AxisZ)],
            () => transform.LocalRotation = turn.ToQuarnQuaternion()),
        Rotation2D flat => new CompositeDisposable(
            new Binding(flat, nameof(flat.Center), value => value.Add(transform.BindPivot(flat.Center, owner))),
            new Binding(flat, nameof(flat.Angle), () => transform.LocalRotation = flat.ToQuarnQuaternion())),
        _ => Disposable.Empty,
    };

    private static IDisposable BindPivot(this RectTransform transform, Point? center, RectTransform owner)
    {
        if (center is null)
        {
            transform.Pivot = Middle;
            return Disposable.Empty;
        }

        return Follow(center, () =>
            transform.Pivot = owner.SizeDelta is { X: not 0, Y: not 0 } size ? center.ToQuarnVector2(size.X, size.Y) : Middle);
    }

    private static CompositeDisposable Follow(Point point, Action show) => Binding.ForEach(point, [nameof(point.X), nameof(point.Y)], show);
}
