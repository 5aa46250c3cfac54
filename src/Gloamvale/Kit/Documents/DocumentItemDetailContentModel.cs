namespace Pelvane.Gloamvale.Views;

/// <remarks>Not a record: a text may occur twice, and a list can't tell equal rows apart.</remarks>
public sealed class DocumentItemDetailContentModel(string detailText)
{
    public string DetailText => detailText;
}
