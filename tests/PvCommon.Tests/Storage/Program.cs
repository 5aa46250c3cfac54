using PvCommon.Storage;

namespace PvCommon.Tests.Storage;

/// <summary>Runs when a test starts this assembly as a program: changes a setting until somebody kills it.</summary>
internal static class Program
{
    private static void Main(string[] arguments)
    {
        var settings = new LocalFolderKeyValueStorage(new LocalFolderStorage(arguments[0]));
        for (var i = 0; ; i++)
        {
            settings.Write("config", Setting(i));
            if (i == 0)
            {
                Console.WriteLine("started");
            }
        }
    }

    /// <summary>Every setting has another letter and another length.</summary>
    public static string Setting(int number) => new((char)('a' + number % 26), 100_000 + 1000 * (number % 26));
}
