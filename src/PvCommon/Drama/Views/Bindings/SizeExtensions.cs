using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

public static class SizeExtensions
{
    public static Vector2 ToQuarnVector2(this Size size) => new((float)size.Width, (float)size.Height);
}
