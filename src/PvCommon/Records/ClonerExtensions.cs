/*
 * Offers Cloner.Clone as an extension method, with T choosing the type description.
 */
namespace GeneratedCommon.Reflection;

public static class ClonerExtensions
{
    public static T? DeepClone<T>(this T? value) => Cloner.Clone(value);
}
