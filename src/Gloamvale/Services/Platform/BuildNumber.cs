using System.Reflection;

namespace Pelvane.Gloamvale;

public static class BuildNumber
{
    /// <summary>The version with the commit that it was built from.</summary>
    public static string GetBuildNumber() =>
        typeof(BuildNumber).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion ?? "";
}
