using System.ComponentModel;
using System.Diagnostics;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>What the program knows of itself and of the machine that it runs on.</summary>
public static class Platform
{
    private static readonly AssemblyName Program = (Assembly.GetEntryAssembly() ?? typeof(Platform).Assembly).GetName();

    /// <summary>What players call the program.</summary>
    public static string ProductName { get; set; } = Program.Name!;

    public static string Version { get; } = Program.Version!.ToString(3);

    /// <summary>Where the program keeps the player's files.</summary>
    public static string PersistentFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        ProductName);

    public static string OperatingSystem => RuntimeInformation.OSDescription;

    public static string DeviceModel { get; } = $"{RuntimeInformation.OSArchitecture}, {Environment.ProcessorCount} cores";

    /// <summary>The language and country that the player has chosen for the whole system.</summary>
    public static Locale Locale { get; set; } = Locale.FromEnvironment();

    public static Clipboard Clipboard { get; set; } = new();

    /// <summary>Shows a web page, or a new mail, in the program that the player uses for it; false when that is impossible.</summary>
    public static bool TryOpen(Uri address)
    {
        // Anything else might start a program or open a file.
        if (address.Scheme != Uri.UriSchemeHttps && address.Scheme != Uri.UriSchemeMailto)
        {
            Log.Warning($"Only https and mailto addresses are opened, not '{address}'.");
            return false;
        }

        try
        {
            // The system's opener gets the address as one argument; no shell reads it.
            using var opener = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Win32Exception exception)
        {
            Log.Warning($"No program opens {address.AbsoluteUri}: {exception.Message}");
            return false;
        }
    }
}
