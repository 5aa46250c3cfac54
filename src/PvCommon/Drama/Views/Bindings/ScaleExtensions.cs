using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

public static class ScaleExtensions
{
    public static Vector2 ToQuarnVector2(this Scale scale) => new((float)scale.ScaleX, (float)scale.ScaleY);

    public static Vector3 ToQuarnVector3(this Scale scale) => new(scale.ToQuarnVector2(), 1);
}
