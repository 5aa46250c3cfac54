namespace Quarn;

/// <summary>A language and a country, each as two or three letters such as "ja" and "JP"; empty where unknown.</summary>
public readonly record struct Locale(string Language, string Region)
{
    /// <summary>Reads a name such as "zh_TW.UTF-8" or "en-GB". "C" and "POSIX" name no language.</summary>
    public static Locale Parse(string? name)
    {
        var parts = (name ?? "").Split('.', '@')[0].Split('_', '-');
        return IsCode(parts[0])
            ? new Locale(parts[0].ToLowerInvariant(), parts.Skip(1).FirstOrDefault(IsCode, "").ToUpperInvariant())
            : new Locale("", "");
    }

    internal static Locale FromEnvironment()
    {
        string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];
        return Parse(variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)));
    }

    private static bool IsCode(string part) => part.Length is 2 or 3 && part.All(char.IsAsciiLetter);
}
