namespace Pelvane.Drama;

/// <summary>One answer of a choice: the element that the reader picks, and the number by which it is remembered.</summary>
public record SelectionItem(string ElementName, int? Id = null);
