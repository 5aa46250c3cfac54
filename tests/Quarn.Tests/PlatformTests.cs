/*
 * Checks how system locale names are split into language and region, and how an address is handed
 * to the desktop's opener. The second test puts a script of its own in the opener's place and
 * reads back the arguments it was given.
 */
namespace Quarn.Tests;

public sealed class PlatformTests
{
    [Theory]
    [InlineData("ja_JP.UTF-8", "ja", "JP")]
    [InlineData("zh-Hant-TW", "zh", "TW")]
    [InlineData("de_AT@euro", "de", "AT")]
    [InlineData("en", "en", "")]
    [InlineData("C.UTF-8", "", "")]
    [InlineData("POSIX", "", "")]
    [InlineData(null, "", "")]
    public void ALocaleIsReadFromTheNamesThatSystemsUse(string? name, string language, string region) =>
        Assert.Equal(new Locale(language, region), Locale.Parse(name));

    [Fact]
    public async Task AnAddressReachesTheSystemsOpenerAsOneArgument()
    {
        // Elsewhere the test passes without checking anything, since xdg-open is looked up on
        // Linux only.
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        var folder = Directory.CreateTempSubdirectory();
        var path = Environment.GetEnvironmentVariable("PATH");
        try
        {
            var opener = Path.Combine(folder.FullName, "xdg-open");
            var told = Path.Combine(folder.FullName, "told");
            // The script writes one argument per line to a .part file and renames it when
            // complete, so the loop below can't read half a file.
            await File.WriteAllTextAsync(opener, $"#!/bin/sh\nprintf '%s\\n' \"$@\" > '{told}.part'; mv '{told}.part' '{told}'\n");
            File.SetUnixFileMode(opener, UnixFileMode.UserRead | UnixFileMode.UserExecute);
            // Standing first in PATH, the script is found before an installed opener; the old
            // entries stay because it needs mv.
            Environment.SetEnvironmentVariable("PATH", folder.FullName + Path.PathSeparator + path);

            Assert.False(Platform.TryOpen(new Uri("file:///bin/sh")));
            Assert.True(Platform.TryOpen(new Uri("mailto:help@example.com?subject=My game&body=$(id); 'a' %26 b")));
            while (!File.Exists(told))
            {
                await Task.Delay(10);
            }

            // A single line means a single argument: spaces become %20, while the quotes, the $( )
            // and the existing %26 arrive as they were.
            Assert.Equal(["mailto:help@example.com?subject=My%20game&body=$(id);%20'a'%20%26%20b"], await File.ReadAllLinesAsync(told));
        }
        finally
        {
            // PATH belongs to the whole process, so it is put back even when a check fails.
            Environment.SetEnvironmentVariable("PATH", path);
            folder.Delete(true);
        }
    }
}
