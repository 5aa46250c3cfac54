namespace Quarn;

/// <summary>Where the program's sounds go.</summary>
public static class Sound
{
    public static ISoundDevice Device { get; set; } = new SilentDevice();
}
