using Pelvane.Gloamvale.Pages;

namespace Pelvane.Gloamvale;

/// <summary>Makes the model of the window of licences.</summary>
public static class LicenseDialogModels
{
    extension(DialogModelFactory factory)
    {
        public LicenseDialogModel CreateLicense(string title) => new(title);
    }
}
