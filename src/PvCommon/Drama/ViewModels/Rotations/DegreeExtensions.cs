/*
 * Lets a plain double be marked as degrees, its value unchanged.
 */
namespace Pelvane.Drama.ViewModels;

public static class DegreeExtensions
{
    public static Degree Degree(this double value) => new(value);
}
